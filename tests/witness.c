// Stands between a program and its C library, and writes down what it asks of the world: whom over the network, and which files.
// LD_PRELOAD puts it there, and WITNESS names the file with its notes. Unlike a tracer it needs no rights.
#define _GNU_SOURCE
#include <arpa/inet.h>
#include <dlfcn.h>
#include <fcntl.h>
#include <netdb.h>
#include <stdarg.h>
#include <stdio.h>
#include <stdlib.h>
#include <string.h>
#include <sys/socket.h>
#include <unistd.h>

#define REAL(name) ((__typeof__(&name))dlsym(RTLD_NEXT, #name))

static void note(const char *what, const char *of) {
    const char *notes = getenv("WITNESS");
    int file = notes ? REAL(open)(notes, O_WRONLY | O_APPEND | O_CREAT | O_CLOEXEC, 0600) : -1;
    if (file < 0)
        return;
    char line[4200];
    int length = snprintf(line, sizeof line, "%s %s\n", what, of ? of : "?");
    // In one piece: many threads do that.
    if (write(file, line, length < (int)sizeof line ? length : (int)sizeof line) < 0)
        abort();
    close(file);
}

static void note_address(const struct sockaddr *to) {
    char address[INET6_ADDRSTRLEN];
    if (to && to->sa_family == AF_INET)
        note("calls", inet_ntop(AF_INET, &((const struct sockaddr_in *)to)->sin_addr, address, sizeof address));
    else if (to && to->sa_family == AF_INET6)
        note("calls", inet_ntop(AF_INET6, &((const struct sockaddr_in6 *)to)->sin6_addr, address, sizeof address));
}

int getaddrinfo(const char *name, const char *service, const struct addrinfo *hints, struct addrinfo **found) {
    note("calls", name);
    return REAL(getaddrinfo)(name, service, hints, found);
}

int connect(int socket, const struct sockaddr *to, socklen_t length) {
    note_address(to);
    return REAL(connect)(socket, to, length);
}

ssize_t sendto(int socket, const void *data, size_t size, int flags, const struct sockaddr *to, socklen_t length) {
    note_address(to);
    return REAL(sendto)(socket, data, size, flags, to, length);
}

static void note_file(const char *path, int writes) { note(writes ? "writes" : "reads", path); }

#define OPEN(name)                                                                        \
    int name(const char *path, int flags, ...) {                                          \
        va_list rest;                                                                     \
        va_start(rest, flags);                                                            \
        mode_t mode = flags & (O_CREAT | O_TMPFILE) ? va_arg(rest, mode_t) : 0;           \
        va_end(rest);                                                                     \
        note_file(path, (flags & O_ACCMODE) != O_RDONLY);                                 \
        return REAL(name)(path, flags, mode);                                             \
    }
OPEN(open)
OPEN(open64)

#define FOPEN(name)                                                                       \
    FILE *name(const char *path, const char *mode) {                                      \
        note_file(path, strpbrk(mode, "wa+") != NULL);                                    \
        return REAL(name)(path, mode);                                                    \
    }
FOPEN(fopen)
FOPEN(fopen64)
