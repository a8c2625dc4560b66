namespace Tovana.Contents.Coding.Poses;

/// <summary>To many children a tick means their answer: whoever touches the one that ends a game is asked first, and only the next touch counts.</summary>
internal static class SureEnd
{
    /// <summary>Sooner nobody has heard the question: that is one touch, made twice or in a hurry.</summary>
    private const float SecondsToHear = 1.5f;

    private const float SecondsToBeSure = 8;

    public static void OfferSureEnd(this TickEntry entry, Action end)
    {
        var askedAt = double.NegativeInfinity;
        entry.OfferEnd(() =>
        {
            var now = entry.Game.Clock.Time;
            if (now - askedAt < SecondsToHear)
                return;
            if (now - askedAt < SecondsToBeSure)
            {
                end();
                return;
            }
            askedAt = now;
            SoundLoader.PlayFromKey(Poses_SoundKey.WantsToEnd);
        });
    }
}
