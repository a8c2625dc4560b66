namespace Tovana.Contents.Math.Comparing;

/// <summary>Two sides, and the keys of what is said when the first one has more, the second one, or none.</summary>
public sealed record Comparison(ComparedSide First, ComparedSide Second, string FirstMore, string SecondMore, string Same)
{
    private const float Swelling = 1.12f, SwellSeconds = 0.5f;

    private int _words;

    /// <summary>Both numbers, as they are now.</summary>
    public (int First, int Second) Numbers => (First.Number(), Second.Number());

    /// <summary>Says which side has more, and lets it swell before the other. It ends early when <see cref="Stop"/> is called, or it is told anew.</summary>
    public async Task Tell(CancellationToken visit)
    {
        var words = ++_words;
        // What is just said about a mistake is heard to its end.
        await SoundLoader.Quiet(visit);
        if (words != _words)
            return;
        var difference = First.Number() - Second.Number();
        var seconds = SoundLoader.PlayFromKey(difference > 0 ? FirstMore : difference < 0 ? SecondMore : Same);
        Swell(difference >= 0 ? First : Second);
        if (difference == 0)
            Swell(Second);
        await Wait.Seconds(seconds / 2, visit);
        if (words == _words && difference != 0)
            Swell(difference > 0 ? Second : First);
        await Wait.Seconds(seconds / 2, visit);
    }

    /// <summary>Something changes: what was said is over.</summary>
    public void Stop()
    {
        _words++;
        SoundLoader.StopNarration();
    }

    public static void Swell(ComparedSide side)
    {
        foreach (var thing in side.Things())
            thing.Pulse(Swelling, SwellSeconds, times: 2);
    }
}
