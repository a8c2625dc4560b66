using System.Net;
using System.Net.Http.Headers;

namespace Tovana.Engine;

/// <content>Files that are too large to be held in memory, or that are kept.</content>
public sealed partial class Web
{
    private const int PieceLength = 1 << 16;

    /// <summary>A server that says nothing for so long won't go on.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(100);

    /// <summary>
    /// Fetches a file into the data folder: whole and with the digest that was promised, or not at all. However large it is, and however slowly it
    /// comes, it goes on where it broke off, also in the next run of the app. The transfer tells how far it is.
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
            using var part = new PartialFile(game.Files, file, digest);
            var isContinued = part.Length > 0;
            while (true)
            {
                var before = part.Length;
                try
                {
                    await Receive(client, uri, part, transfer, token);
                    if (part.Complete())
                        return true;
                    // Perhaps there is another file now than the one that had begun to come.
                    if (!isContinued)
                        throw new WebException("What came is not the file that was promised.");
                    isContinued = false;
                }
                catch (Exception error) when (error is HttpRequestException or TimeoutException || (error is OperationCanceledException && !token.IsCancellationRequested))
                {
                    // As long as more of it comes each time, it arrives.
                    if (digest is null || part.Length <= before)
                        throw new WebException($"{uri} does not answer.", error);
                    isContinued = true;
                }
            }
        });
    }

    /// <summary>Asks for what is missing. A server that doesn't know how to go on sends all of it.</summary>
    private static async Task Receive(HttpClient client, Uri uri, PartialFile part, Transfer transfer, CancellationToken token)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, uri);
        if (part.Length > 0)
            request.Headers.Range = new RangeHeaderValue(part.Length, null);
        using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, token);
        if (response.StatusCode == HttpStatusCode.RequestedRangeNotSatisfiable && part.Length > 0)
            return;    // nothing is missing
        if (!response.IsSuccessStatusCode)
            throw new WebException($"{uri} answers {(int)response.StatusCode}.");
        if (response.StatusCode != HttpStatusCode.PartialContent || response.Content.Headers.ContentRange?.From != part.Length)
            part.BeginAnew();
        transfer.Expect(part.Length + response.Content.Headers.ContentLength);
        transfer.Add(part.Length - transfer.Received);
        await Read(response.Content, piece =>
        {
            part.Write(piece.Span);
            transfer.Add(piece.Length);
        }, token);
    }

    /// <summary>Hands over an answer piece by piece. It may last as long as something comes.</summary>
    private static async Task Read(HttpContent content, Action<ReadOnlyMemory<byte>> take, CancellationToken token)
    {
        await using var stream = await content.ReadAsStreamAsync(token);
        var piece = new byte[PieceLength];
        while (await Next() is > 0 and var count)
            take(piece.AsMemory(0, count));

        async Task<int> Next()
        {
            try
            {
                return await stream.ReadAsync(piece, token).AsTask().WaitAsync(s_patience, token);
            }
            catch (IOException error)
            {
                // Not to be taken for a failure of the disk.
                throw new HttpRequestException(error.Message, error);
            }
        }
    }
}
