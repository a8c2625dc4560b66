using System.Globalization;
using Tovana.Common.Script.Manager.API;

namespace Tovana.Desktop.Host;

/// <summary>What parents have signed: a picture for each round of a child.</summary>
public sealed class Signatures(Game game)
{
    /// <summary>Keeps a signature, and tells its address.</summary>
    public string Keep(int kid, int round, byte[] picture)
    {
        game.Files.Write(FileOf(kid, round), picture);
        return AddressOf(kid, round)!;
    }

    /// <summary>Where the signature under a round is found, or null.</summary>
    public string? AddressOf(int kid, int round) => game.Files.Exists(FileOf(kid, round)) ? $"{APIUtils.StoredScheme}:{FileOf(kid, round)}" : null;

    private static string FileOf(int kid, int round) => string.Create(CultureInfo.InvariantCulture, $"{Plays.Folder}/{kid}/signatures/{round}.png");
}
