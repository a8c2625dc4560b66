namespace Tovana.Contents.Math.MM627.Scripts;

/// <summary>Blankets are covered with paper squares: the one that needs most of them is the biggest.</summary>
public sealed class MM627_Stage : AskingStage
{
    private static readonly string[] s_counts =
        [MM627_SoundKey.kr_mm627_na2_06, MM627_SoundKey.kr_mm627_na2_18, MM627_SoundKey.kr_mm627_na2_05, MM627_SoundKey.kr_mm627_na2_20, MM627_SoundKey.kr_mm627_na2_21];

    public MM627_Figure[] figures = [];

    /// <summary>The paper squares, just as many as are needed; they come one after the other.</summary>
    public LoosePiece[] stickers = [];
    public ParticleSystem particle = null!;

    /// <summary>The keys of what one learns, and of what follows from it, if that isn't said yet.</summary>
    public string closing = "", conclusion = "";

    /// <summary>So long one looks at what was covered before it is compared.</summary>
    public float untilCompared;

    protected override bool CountsSlips => true;

    protected override bool KeepsMistakes => false;

    protected override Task Run()
    {
        foreach (var sticker in stickers)
        {
            sticker.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM627_SoundKey.mn509_02_objectdrop);
            sticker.Dropped += drop =>
            {
                if (drop.IsRight)
                    Cover(Array.Find(figures, figure => figure.papers.Contains(drop.Place))!).Forget();
                else
                    MissAndHelp();
            };
        }
        stickers.ComeInTurn(figures.SelectMany(static figure => figure.papers));
        GiveTask(task, [.. figures.Select(static figure => figure.Node)]);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        foreach (var figure in figures)
            figure.number.IsSwitchedOn = false;
        foreach (var later in stickers.Skip(1))
            later.Node.IsSwitchedOn = false;
    }

    private async Task Cover(MM627_Figure figure)
    {
        Hit();
        SoundLoader.PlaySfxFromKey(MM627_SoundKey.mm401_02_drop_02);
        if (!figure.IsCovered)
        {
            SpokenNumber.Say(figure.Covered);
            return;
        }
        SoundLoader.PlaySfxFromKey(MM627_SoundKey.mo640_09_marimba);
        PopUp(figure.number);
        particle.PlayOnce(figure.Node.Position);
        figure.character.State.PlayOnce("clear");
        var count = s_counts[figure.Covered - 2];
        if (Array.Exists(figures, static figure => !figure.IsCovered))
        {
            await GoOn(() => Say(count));
            return;
        }
        CloseTurn();
        await Say(count);
        await Compare();
    }

    private async Task Compare()
    {
        await Pause(untilCompared);
        foreach (var figure in figures)
            figure.character.State.Set(0, "clear", loop: true);
        var bySize = figures.OrderByDescending(static figure => figure.papers.Length).ToArray();
        var (most, least) = (bySize[0], bySize[^1]);
        // Each swells while its name is said.
        MM627_Figure[] named = figures.Length > 2 ? [most, most, least] : [most, least];
        var each = SoundLoader.PlayFromKey(closing) / named.Length;
        var swelling = MathF.Min(1, each / 2);
        foreach (var figure in named)
        {
            figure.number.Pulse(1.7f, swelling, 2);
            figure.character.Node.Pulse(1.2f, swelling, 2);
            await Pause(each);
        }
        if (conclusion.Length > 0)
            await Explain(conclusion, most.character.Node);
        SoundLoader.PlaySfxFromKey(MM627_SoundKey.mn415_clear_4);
        await Pause(2);
        CompleteStage();
    }
}
