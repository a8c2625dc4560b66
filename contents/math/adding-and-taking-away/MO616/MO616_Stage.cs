using Tovana.Contents.Math.MO616.Scripts;
using Tovana.Modules.Asking;

namespace Tovana.Contents.Math.MO616;

/// <summary>The child takes each flying saucer to the star with the answer to its sum, and somebody gets out there.</summary>
public sealed class MO616_Stage : AskingStage
{
    private const float Above = 1300, FlySeconds = 1.2f, GroundY = -480, JumpSeconds = 0.6f;

    public MO616_UFO[] ufos = [];

    /// <summary>Stars with numbers.</summary>
    public DropPlace[] stars = [];
    public ParticleSystem clear = null!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Begin().Forget();
    }

    protected override void OnCreate()
    {
        foreach (var ufo in ufos)
        {
            ufo.alien.Node.IsSwitchedOn = false;
            ufo.formula.Ask(ufo.formula.Parts.Count - 1);
            ufo.Node.LocalPosition += new Vector3(0, Above, 0);
            ufo.piece.Dropped += drop => Judge(ufo, drop);
        }
    }

    private async Task Begin()
    {
        await Pause(0.4f);
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.mn607_09_whoosh);
        foreach (var ufo in ufos)
            ufo.Node.MoveBy(new(0, -Above), FlySeconds).Ease(Ease.OutQuad);
        await Pause(FlySeconds);
        await Explain(task, [.. ufos.Select(static ufo => ufo.formula.Node), .. stars.Select(static star => star.Node)]);
        if (IsFirstStage)
            await ShowNextMove(Visit);
        OpenTurn();
    }

    private void Judge(MO616_UFO ufo, Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            Land(ufo, drop.Place!).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.c0361_12_blockfail);
        MissAndHelp();
    }

    private async Task Land(MO616_UFO ufo, DropPlace star)
    {
        Interact!.CanInteract = false;
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.ufo_landing);
        star.Node.Pulse(1.15f);
        ufo.formula.Show(ufo.formula.Parts.Count - 1);
        await ufo.formula.Read(Visit);
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.ufo_jump);
        ufo.alien.Node.Position = ufo.Node.Position;
        PopUp(ufo.alien.Node);
        await ufo.alien.Node.MoveTo(new Vector2(star.Node.Position.X, GroundY), JumpSeconds).Ease(Ease.InQuad).Finished(Visit).OrThrow();
        ufo.alien.State.Set(0, "clear", loop: true);
        await Say(MO616_SoundKey.alienLaugh1);
        if (ufos.Any(static other => other.piece.Place is null))
        {
            Interact.CanInteract = true;
            return;
        }
        CloseTurn();
        clear.PlayOnce();
        await Say(MO616_SoundKey.stageClear);
        CompleteStage();
    }
}
