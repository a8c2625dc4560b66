namespace Tovana.Contents.Math.Comparing;

/// <summary>Two sides, and the keys of what is said when the first one has more, the second one, or none.</summary>
public sealed record Comparison(ComparedSide First, ComparedSide Second, string FirstMore, string SecondMore, string Same)
{
    private const float Swelling = 1.12f, SwellSeconds = 1, SecondAfter = 2, Rest = 1;
    private const int AtTheEnd = 2;

    private int _words;

    /// <summary>How many times each side swells after a change.</summary>
    public int Swellings { get; init; } = 1;

    /// <summary>Both numbers, as they are now.</summary>
    public (int First, int Second) Numbers => (First.Number(), Second.Number());

    private string Line => (First.Number() - Second.Number()) switch { > 0 => FirstMore, < 0 => SecondMore, _ => Same };

    /// <summary>Says which side has more, and lets it swell before the other. It ends early when <see cref="Stop"/> is called, or it is told anew.</summary>
    /// <param name="isLast">Whether nothing changes any more: then both swell more often, and it ends a moment after the words.</param>
    /// <param name="cheer">The key of what is heard instead of these words.</param>
    public async Task Tell(CancellationToken visit, bool isLast = false, string cheer = "")
    {
        // Two changes can come to rest at the same time.
        if (!isLast && SoundLoader.IsSaying(Line))
            return;
        var words = ++_words;
        // What is just said about a mistake is heard to its end.
        await SoundLoader.Quiet(visit);
        if (words != _words)
            return;
        var difference = First.Number() - Second.Number();
        var seconds = SoundLoader.PlayFromKey(cheer.Length > 0 ? cheer : Line);
        var (more, less) = difference < 0 ? (Second, First) : (First, Second);
        var times = isLast ? AtTheEnd : Swellings;
        // Where both are equal, they swell together.
        var secondAfter = difference == 0 ? 0 : SecondAfter;
        Swell(more, times);
        SwellNext().Forget();
        await Wait.Seconds(seconds + (isLast ? Rest : 0), visit);

        async Task SwellNext()
        {
            await Wait.Seconds(secondAfter, visit);
            if (words != _words)
                return;
            Swell(less, times);
        }
    }

    /// <summary>Something changes: what was said is over.</summary>
    public void Stop()
    {
        _words++;
        SoundLoader.StopNarration();
    }

    public static void Swell(ComparedSide side, int times = AtTheEnd)
    {
        foreach (var thing in side.Things())
            thing.Pulse(Swelling, SwellSeconds, times);
    }
}
