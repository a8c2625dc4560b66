namespace Tovana.Contents.Exp.E0562;

/// <summary>The processor brings the memory one picture after the other, and it keeps them all.</summary>
public sealed class E0562_Interactive2_RAM : E0562_Interactive2_Base
{
    private const float FlySeconds = 0.5f, FlyHeight = 160, SecondsToCome = 0.7f, SecondsToShow = 1, SecondsToAnswer = 1, WalkSeconds = 1.2f, BreathSeconds = 0.5f;

    public SkeletonRenderer processor = null!, memory = null!;

    /// <summary>Where the processor shows a picture.</summary>
    public Vector2 shown, movePos;

    /// <summary>All that it brings, and where the memory keeps each.</summary>
    public IReadOnlyList<(Node Picture, Vector2 Kept)> pictures = [];

    private readonly Sayings
        _asks = new(E0562_SoundKey.kr_E0562_cpu_na_11, E0562_SoundKey.kr_E0562_cpu_na_12),
        _answers = new(E0562_SoundKey.kr_E0562_ram_na_6, E0562_SoundKey.kr_E0562_ram_na_7, E0562_SoundKey.kr_E0562_ram_na_8);
    private int _brought;

    protected override string Request => E0562_SoundKey.TouchThePair;

    protected override async Task Introduce()
    {
        await Say(E0562_SoundKey.kr_E0562_po_23);
        processor.Go(new(movePos, 0), Gait.Walk, Visit, WalkSeconds).Forget();
        await Bring(E0562_SoundKey.kr_E0562_cpu_na_10, E0562_SoundKey.kr_E0562_ram_na_6);
        await Pause(BreathSeconds);
    }

    protected override Task Tell() => Bring(_asks.Next(), _answers.Next());

    private async Task Bring(string line, string answer)
    {
        await Pause(BreathSeconds);
        // When all places are full, the oldest picture makes room.
        var (picture, kept) = pictures[_brought++ % pictures.Count];
        await Task.WhenAll(Say(line), HandOver());
        await Say(answer);

        // It flies while the processor still speaks.
        async Task HandOver()
        {
            await Pause(SecondsToCome);
            Game.Tweens.Kill(picture);
            picture.LocalPosition = new(shown, 0);
            picture.IsSwitchedOn = true;
            picture.PopUp();
            await Pause(SecondsToShow);
            SoundLoader.PlaySfxFromKey(E0562_SoundKey.c0262_03_moving01);
            picture.JumpTo(kept, FlyHeight, FlySeconds);
            await Pause(FlySeconds);
            memory.State.PlayOnce("correct");
            await Pause(SecondsToAnswer);
        }
    }
}
