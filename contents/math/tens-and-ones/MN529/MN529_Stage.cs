namespace Tovana.Contents.Math.MN529.Scripts;

/// <summary>A colouring picture: each crayon paints all pieces whose number lies in its range.</summary>
public sealed class MN529_Stage : ColorStage
{
    /// <summary>So many numbers belong to one crayon.</summary>
    private const int Range = 5;

    private static readonly string[] s_ranges = [MN529_SoundKey.Range1_5, MN529_SoundKey.Range6_10, MN529_SoundKey.Range11_15, MN529_SoundKey.Range16_20];

    /// <summary>What is said when a crayon has other numbers than a piece: the key for each crayon and number.</summary>
    private readonly Dictionary<(PaintTool Crayon, int Number), string> _reasons = [];

    public ParticleSystem stageClear = null!;

    protected override bool IsUsedUp => false;

    protected override bool NamesFirst => true;

    protected override bool IsOnceEnough => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var tool in tools)
            tool.piece.OnDragEvent += (_, _) =>
            {
                if (Lift(tool))
                    SoundLoader.PlaySfxFromKey(MN529_SoundKey.mo408_character_jump_2);
            };
    }

    protected override async Task Name(int thing)
    {
        SoundLoader.PlaySfxFromKey(MN529_SoundKey.mn405_02_touch);
        await Pause(0.3f);
        SoundLoader.PlaySfxFromKey(MN529_SoundKey.mo618_up_2);
        await Pause(0.1f);
        await base.Name(thing);
    }

    protected override async Task Tell()
    {
        LearnReasons().Forget();
        await Say(IsFirstStage ? MN529_SoundKey.kr_mn529_na2_02 : MN529_SoundKey.NextPicture);
        GiveTask(MN529_SoundKey.kr_mn529_na2_03);
    }

    /// <summary>The crayon tells what it paints.</summary>
    protected override void OnPick(PaintTool tool)
    {
        SoundLoader.PlaySfxFromKey(MN529_SoundKey.mo408_character_jump_2);
        SoundLoader.PlayFromKey(RangeOf(tool));
    }

    /// <summary>Whoever touches the same crayon once more for the next piece has put it back.</summary>
    protected override void TellOfTools() => SoundLoader.PlayFromKeyIfNotSaying(MN529_SoundKey.CrayonFirst);

    protected override string Painted => MN529_SoundKey.Painted;

    /// <summary>Why it was wrong: the crayon has other numbers.</summary>
    protected override void PlayWrong(int? thing)
    {
        SoundLoader.PlaySfxFromKey(MN529_SoundKey.c0462_14_boing);
        if (thing is { } i && !IsPainted(i) && Picked is { } tool)
            SoundLoader.PlayFromKey(_reasons.TryGetValue((tool, numbers[i]), out var reason) ? reason : RangeOf(tool));
    }

    protected override void PlayBrush() => SoundLoader.PlaySfxFromKey(MN529_SoundKey.mo617_colorpencil_1);

    protected override async Task Finish()
    {
        picture.Node.Pulse(1.06f, 1, 2);
        // The end of the lecture has stars and a tune of its own.
        if (!IsLastStage)
        {
            stageClear.PlayOnce();
            await Say(MN529_SoundKey.mo443_complete_4);
        }
        await Say(MN529_SoundKey.Finished);
        CompleteStage();
    }

    private static string RangeOf(PaintTool tool) => s_ranges[(tool.startNumber - 1) / Range];

    /// <summary>Whoever sees a one and a four in 14 has to hear that it is fourteen: the crayon's numbers alone would prove them right.</summary>
    private async Task LearnReasons()
    {
        foreach (var tool in tools)
            foreach (var number in numbers.Where(number => !tool.Fits(number)))
            {
                var reason = await SoundLoader.Join("That's", $"{NumberWords.Of(number)}.", RangeOf(tool));
                await SoundLoader.LearnReasons((reason, "Touch another crayon, and it'll tell you its numbers!"));
                _reasons[(tool, number)] = reason;
            }
    }
}
