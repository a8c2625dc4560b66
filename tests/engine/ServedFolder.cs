using System.Collections.Concurrent;
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;

namespace Tovana.Engine.Tests;

/// <summary>A folder on the web, served by this computer as fast and as badly as a test needs.</summary>
public sealed class ServedFolder : IDisposable
{
    private const int PieceLength = 1 << 20;

    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly object _budget = new();
    private long _allowed = long.MaxValue, _sent;
    private bool _isClosed;

    public ServedFolder()
    {
        _listener.Start();
        new Thread(Listen) { IsBackground = true }.Start();
    }

    public string Address => $"http://{_listener.LocalEndpoint}";

    public ConcurrentDictionary<string, byte[]> Files { get; } = [];

    /// <summary>Where the files lie that the catalogue names: "" or a path that ends with a slash.</summary>
    public string Folder { get; init; } = "";

    /// <summary>What is sent in place of a file: fewer bytes than announced, others, or null for a refusal.</summary>
    public ConcurrentDictionary<string, byte[]?> Faults { get; } = [];

    /// <summary>After so many bytes each connection breaks off.</summary>
    public int MostAtOnce { get; set; } = int.MaxValue;

    /// <summary>The paths that were asked for, in their order.</summary>
    public ConcurrentQueue<string> Requests { get; } = [];

    /// <summary>The bytes of files that somebody has taken so far: as long as they grow, a slow computer is only slow.</summary>
    public long Sent => Volatile.Read(ref _sent);

    /// <summary>Sends no more than so many bytes of files from now on.</summary>
    public void Allow(long bytes)
    {
        lock (_budget)
        {
            _allowed = bytes;
            Monitor.PulseAll(_budget);
        }
    }

    /// <summary>Writes the catalogue of all files in the folder.</summary>
    public void Publish(params ContentIndex.Asset[] assets)
    {
        var files = Files.Where(file => file.Key.StartsWith(Folder, StringComparison.Ordinal) && !IsCatalogue(file.Key))
            .Select(file => new ContentFile(file.Key[Folder.Length..], file.Value.Length, Convert.ToHexString(SHA256.HashData(file.Value))));
        var catalogue = Encoding.UTF8.GetBytes(Json.Write(new ContentIndex([.. files], assets)));
        Files[$"{Folder}catalogue.json"] = catalogue;
        Files[$"{Folder}catalogue.sha256"] = Encoding.UTF8.GetBytes(Convert.ToHexString(SHA256.HashData(catalogue)));
    }

    public void Dispose()
    {
        lock (_budget)
        {
            _isClosed = true;
            Monitor.PulseAll(_budget);
        }
        _listener.Dispose();
    }

    private static bool IsCatalogue(string path) => Path.GetFileNameWithoutExtension(path) == "catalogue";

    private void Listen()
    {
        try
        {
            while (true)
            {
                var client = _listener.AcceptTcpClient();
                new Thread(() => Answer(client)) { IsBackground = true }.Start();
            }
        }
        catch (Exception error) when (error is SocketException or InvalidOperationException)
        {
            // Closed: the test is over.
        }
    }

    private void Answer(TcpClient client)
    {
        try
        {
            using var stream = client.GetStream();
            using var reader = new StreamReader(stream);
            if (reader.ReadLine() is not { } request)
                return;
            var path = Uri.UnescapeDataString(request.Split(' ')[1][1..]);
            var from = 0;
            while (reader.ReadLine() is { Length: > 0 } header)
                if (header.StartsWith("Range: bytes=", StringComparison.OrdinalIgnoreCase))
                    from = int.Parse(header[13..^1], CultureInfo.InvariantCulture);
            Requests.Enqueue(path);
            var isRefused = !Files.TryGetValue(path, out var content);
            var sent = content;
            if (Faults.TryGetValue(path, out var fault))
                (isRefused, sent) = (fault is null, fault);
            var status = isRefused ? "404 Not Found" : from == 0 ? "200 OK" : $"206 Partial Content\r\nContent-Range: bytes {from}-{content!.Length - 1}/{content.Length}";
            stream.Write(Encoding.ASCII.GetBytes($"HTTP/1.1 {status}\r\nConnection: close\r\nContent-Length: {(isRefused ? 0 : content!.Length - from)}\r\n\r\n"));
            Send(stream, IsCatalogue(path), isRefused ? [] : sent![Math.Min(from, sent.Length)..Math.Min(sent.Length, (int)Math.Min(int.MaxValue, (long)from + MostAtOnce))]);
        }
        catch (Exception error) when (error is IOException or InvalidOperationException)
        {
            // The app gave up.
        }
        finally
        {
            client.Dispose();
        }
    }

    private void Send(NetworkStream stream, bool isFree, byte[] content)
    {
        for (var sent = 0; sent < content.Length;)
        {
            var count = isFree ? content.Length : Take(Math.Min(PieceLength, content.Length - sent));
            if (count == 0)
                return;
            stream.Write(content, sent, count);
            sent += count;
            Interlocked.Add(ref _sent, count);
        }
    }

    /// <summary>Waits until something may be sent; nothing when the server closes.</summary>
    private int Take(int wanted)
    {
        lock (_budget)
        {
            while (_allowed == 0 && !_isClosed)
                Monitor.Wait(_budget);
            var count = _isClosed ? 0 : (int)Math.Min(_allowed, wanted);
            _allowed -= count;
            return count;
        }
    }
}
