using System.Security.Cryptography;

namespace Tovana.Engine;

/// <content>Files that are too large to be held in memory, or that are kept.</content>
public sealed partial class Web
{
    private const int PieceLength = 1 << 16;

    /// <summary>A server that says nothing for so long won't go on.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(100);

    /// <summary>
    /// Fetches a file into the data folder: whole and with the digest that was promised, or not at all.
    /// The transfer tells how far it is.
    /// </summary>
    public async Task Download(string address, string file, FileDigest? digest = null, Transfer? transfer = null, CancellationToken token = default)
    {
        // A simulated run must not see how far another thread is: that would differ from run to run.
        var counter = game.Options.Simulated || transfer is null ? new Transfer() : transfer;
        await Download(new Uri(address, UriKind.Absolute), file, digest, counter, token);
        if (counter != transfer)
            transfer?.Add(counter.Received);
    }

    private Task Download(Uri uri, string file, FileDigest? digest, Transfer transfer, CancellationToken token)
    {
        var client = ClientFor(uri);
        return game.Work.Start(async () =>
        {
            try
            {
                using var response = await client.GetAsync(uri, HttpCompletionOption.ResponseHeadersRead, token);
                if (!response.IsSuccessStatusCode)
                    throw new WebException($"{uri} answers {(int)response.StatusCode}.");
                await game.Files.Write(file, stream => Save(response.Content, stream, digest, transfer, token));
                return true;
            }
            catch (Exception error) when (error is HttpRequestException or HttpIOException or TimeoutException
                || (error is OperationCanceledException && !token.IsCancellationRequested))
            {
                throw new WebException($"{uri} does not answer.", error);
            }
        });
    }

    private static async Task Save(HttpContent content, Stream file, FileDigest? digest, Transfer transfer, CancellationToken token, long longest = long.MaxValue)
    {
        transfer.Expect(content.Headers.ContentLength);
        using var hash = digest is null ? null : IncrementalHash.CreateHash(digest.Algorithm);
        await using var stream = await content.ReadAsStreamAsync(token);
        var piece = new byte[PieceLength];
        while (await stream.ReadAsync(piece, token).AsTask().WaitAsync(s_patience, token) is > 0 and var count)
        {
            hash?.AppendData(piece, 0, count);
            await file.WriteAsync(piece.AsMemory(0, count), token);
            transfer.Add(count);
            if (transfer.Received > longest)
                throw new WebException($"An answer of more than {longest} bytes was refused.");
        }
        if (hash is not null && !digest!.Matches(hash))
            throw new WebException("What came is not the file that was promised.");
    }
}
