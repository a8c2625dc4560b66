namespace Tovana.Contents.Math.MM645.Scripts;

/// <summary>Juice is measured in litres, not in kilograms or metres: the child brings the right sign to the bottle.</summary>
public sealed class MM645_UnitStage : AskingStage
{
    public SkeletonRenderer character = null!;

    /// <summary>The signs, and the keys of their names and of what they tell; the right one needs no explanation.</summary>
    public (LoosePiece Card, string Name, string Reason)[] drags = [];

    public DropPlace dropArea = null!;
    public ParticleSystem correct = null!;

    protected override bool CountsSlips => true;

    protected override float SecondsUntilBack => 1;

    protected override Task Run()
    {
        dropArea.Takes = piece => Array.Exists(drags, drag => drag.Card == piece && drag.Reason.Length == 0);
        foreach (var (card, name, reason) in drags)
        {
            card.SpeaksWhenTapped(() => SoundLoader.PlayFromKey(name));
            card.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM645_SoundKey.mo503_03_touch);
            card.Dropped += drop => Judge(drop, reason);
        }
        GiveTask(task);
        return Task.CompletedTask;
    }

    private void Judge(Drop drop, string reason)
    {
        if (drop.IsRight)
            Finish().Forget();
        else
        {
            SoundLoader.PlaySfxFromKey(MM645_SoundKey.c0462_14_boing);
            // Whoever misses the board with the right sign hears again where it belongs.
            SoundLoader.PlayFromKey(reason.Length > 0 ? reason : task);
            character.State.PlayOnce("wrong");
            MissAndHelp();
        }
    }

    private async Task Finish()
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MM645_SoundKey.mm412_03_complete_02);
        correct.PlayOnce(dropArea.Node.Position);
        await Pause(0.8f);
        character.State.Set(0, "clear", loop: true);
        await Say(MM645_SoundKey.kr_mm645_fch7_33);
        SoundLoader.PlaySfxFromKey(MM645_SoundKey.mn417_stageclear_2);
        await Pause(1);
        CompleteStage();
    }
}
