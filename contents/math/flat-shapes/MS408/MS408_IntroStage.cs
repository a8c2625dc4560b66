/*
 * Plays one fixed scene from top to bottom of Run: the circle rolls in and speaks, rolls away and
 * back after a first touch, and is folded and opened after a second. Ask holds the scene until the
 * circle is touched, while the movements themselves come from MS408_CircleCharacter. The order
 * counts, because each movement starts from the state in which the one before has left the circle.
 */
namespace Tovana.Contents.Math.MS408;

/// <summary>The circle shows what it can do: touched once it rolls, touched again it folds.</summary>
public sealed class MS408_IntroStage : StageBase
{
    public MS408_CircleCharacter circleCharacter = null!;

    protected override async Task Run()
    {
        var circle = circleCharacter.Shape;
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.Rolls);
        await Task.WhenAll(circleCharacter.RollIn(), Say(MS408_SoundKey.kr_ms408_na4_01));
        circle.Figure.State.PlayOnce("smile");
        await Say(MS408_SoundKey.kr_ms408_po_01);
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.C0562_pop_up_object_2);
        await Task.WhenAll(Say(MS408_SoundKey.kr_ms408_po_07), circleCharacter.BlinkEdge());

        await Ask(MS408_SoundKey.kr_ms408_na4_03);
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.Rolls);
        SoundLoader.PlayFromKey(MS408_SoundKey.kr_ms408_po_03);
        await circleCharacter.RollAway();
        // RollAway has carried the shape off, so it goes back to the place of its character before
        // it rolls in again.
        circle.Node.LocalPosition = circleCharacter.Node.LocalPosition;
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.Rolls);
        await circleCharacter.RollIn();
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.C0562_pop_up_object_2);
        await Say(MS408_SoundKey.kr_ms408_po_04);

        await Ask(MS408_SoundKey.kr_ms408_na4_04);
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.c0161_01_slideup_all);
        SoundLoader.PlayFromKey(MS408_SoundKey.kr_ms408_po_05);
        // Steps run from 0 to Steps - 1, each awaited, so that no fold starts before the last one
        // is done.
        for (var step = 0; step < MS408_CircleCharacter.Steps; step++)
        {
            SoundLoader.PlaySfxFromKey(MS408_SoundKey.Folds);
            await circleCharacter.Fold(step);
        }
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.Folds);
        await circleCharacter.Unfold();
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.c0161_01_slideup_all);
        await Task.WhenAll(circleCharacter.FoldOtherWays(), Say(MS408_SoundKey.kr_ms408_po_06));
        circle.StandUp();
        circle.Figure.State.Set(0, "dance", loop: true);
        await Say(MS408_SoundKey.kr_ms408_na4_02);
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.mo617_xylophone_2);
        CompleteStage();
    }

    private async Task Ask(string task)
    {
        GiveTask(task);
        // The wait for the touch begins before ShowStep, so that a quick touch counts as well.
        var touched = Touch(circleCharacter.Shape.Node);
        ShowStep();
        await touched;
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.mn417_touchon_3);
        Burst(circleCharacter.Shape.Node);
        await Pause(0.3f);
    }
}
