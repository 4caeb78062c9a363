# Runs before packing, and names the packages of all libraries. CPack's own way would ask 1,400 files, one after the
# other, if they are programs.
set(folder ${CPACK_TEMPORARY_DIRECTORY})
execute_process(COMMAND chmod -R go=rX ${folder}/usr COMMAND_ERROR_IS_FATAL ANY) # whatever the builder's umask
string(TIMESTAMP CPACK_DEBIAN_PACKAGE_RELEASE "%Y%m%d%H%M" UTC) # apt takes a later package for a newer one
file(WRITE ${CPACK_TOPLEVEL_DIRECTORY}/debian/control "Source: tarvik\n\nPackage: tarvik\nArchitecture: any\n")
execute_process(COMMAND dpkg-shlibdeps --warnings=0 -O ${folder}/usr/bin/tarvik ${folder}/usr/libexec/tarvik-server
                WORKING_DIRECTORY ${CPACK_TOPLEVEL_DIRECTORY} OUTPUT_VARIABLE found COMMAND_ERROR_IS_FATAL ANY)
string(REGEX REPLACE "^shlibs:Depends=|\n" "" found "${found}")
string(APPEND CPACK_DEBIAN_PACKAGE_DEPENDS ", ${found}")
