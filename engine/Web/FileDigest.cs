using System.Security.Cryptography;

namespace Tovana.Engine;

/// <summary>The fingerprint that a file must have, in hexadecimal digits.</summary>
public sealed record FileDigest(HashAlgorithmName Algorithm, string Digits)
{
    public static FileDigest Md5(string digits) => new(HashAlgorithmName.MD5, digits);

    public static FileDigest Sha256(string digits) => new(HashAlgorithmName.SHA256, digits);

    internal bool Matches(ReadOnlySpan<byte> content)
    {
        using var hash = IncrementalHash.CreateHash(Algorithm);
        hash.AppendData(content);
        return Matches(hash);
    }

    internal bool Matches(IncrementalHash hash) =>
        string.Equals(Convert.ToHexString(hash.GetHashAndReset()), Digits, StringComparison.OrdinalIgnoreCase);
}
