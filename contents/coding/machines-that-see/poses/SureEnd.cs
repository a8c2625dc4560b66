namespace Tovana.Contents.Coding.Poses;

/// <summary>Lets a child end a game once it is sure.</summary>
internal static class SureEnd
{
    public static void OfferSureEnd(this TickEntry entry, Action end)
    {
        var question = new EndQuestion();
        var isSure = false;
        entry.OfferEnd(() =>
        {
            // Who has said so isn't asked again while the game ends.
            isSure = question.IsSure(Poses_SoundKey.WantsToEnd, isSure);
            if (isSure)
                end();
        });
    }
}
