using System.Security.Cryptography;

namespace Tovana.Engine;

/// <summary>What has come of a file until now. When the rest doesn't come it stays, and the next try goes on from there.</summary>
internal sealed class PartialFile : IDisposable
{
    /// <summary>What the names of unfinished files end with.</summary>
    public const string Ending = ".part";

    private readonly FileStore _files;
    private readonly string _file;
    private readonly FileDigest? _digest;
    private readonly IncrementalHash? _hash;
    private readonly FileStream _stream;

    public PartialFile(FileStore files, string file, FileDigest? digest)
    {
        (_files, _file, _digest) = (files, file, digest);
        var path = files.PathOf(file + Ending);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        _stream = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        if (digest is null)
        {
            // Nothing would tell whether the rest belongs to it.
            _stream.SetLength(0);
            return;
        }
        _hash = IncrementalHash.CreateHash(digest.Algorithm);
        var piece = new byte[1 << 16];
        while (_stream.Read(piece) is > 0 and var count)
            _hash.AppendData(piece, 0, count);
    }

    public long Length => _stream.Length;

    public void BeginAnew()
    {
        _stream.SetLength(0);
        _hash?.GetHashAndReset();
    }

    /// <summary>Adds what has come. A full disk gets its room back.</summary>
    public void Write(ReadOnlySpan<byte> piece)
    {
        try
        {
            _stream.Write(piece);
        }
        catch (IOException)
        {
            BeginAnew();
            throw;
        }
        _hash?.AppendData(piece);
    }

    /// <summary>Gives the file its name. One that isn't what was promised begins anew, and nothing happens.</summary>
    public bool Complete()
    {
        if (_hash is not null && !_digest!.Matches(_hash))
        {
            BeginAnew();
            return false;
        }
        _stream.Flush(flushToDisk: true);
        _stream.Dispose();
        _files.Move(_file + Ending, _file, isPatient: true);
        return true;
    }

    /// <summary>Nothing stays of what is empty, or can't go on.</summary>
    public void Dispose()
    {
        var isUseless = _stream.CanRead && (_stream.Length == 0 || _digest is null);
        _stream.Dispose();
        _hash?.Dispose();
        if (isUseless)
            _files.Delete(_file + Ending);
    }
}
