/*
 * Plays one round in which two halves float in, and the whole they make comes alive once the
 * answer is found. OnCreate hides the whole and pulls the halves apart, Come slides them together
 * while they speak, and Celebrate puts the whole in their place and lets it grow down to where it
 * stands.
 */
namespace Tovana.Contents.Logic.LS406;

/// <summary>Two halves come floating and ask what they make. Whoever finds it brings a shape to life.</summary>
public sealed class LS406_Stage : JoiningStage
{
    private const float FarAway = 7, ComeSeconds = 1.6f, AnswerSeconds = 0.5f, GrowSeconds = 1;

    /// <summary>What the halves become, at the place where it stands in the end.</summary>
    public LivingShape correctButtonSpine = null!;

    /// <summary>On what the answers stand.</summary>
    public Node bench = null!;

    protected override JoiningSounds Sounds { get; } = new(LS406_SoundKey.mn401_03_number, LS406_SoundKey.ls403_02_inthebasket_03, LS406_SoundKey.c0162_03_whoosh_01, LS406_SoundKey.ld401_03_fail, LS406_SoundKey.c0263_12_success, Chosen: LS406_SoundKey.picked);

    protected override string WhereTo => JoiningStage_SoundKey.Below;

    protected override void OnCreate()
    {
        base.OnCreate();
        correctButtonSpine.Node.IsSwitchedOn = false;
        // Come slides this value from 7 down to 1, so it has to be set before.
        parts.Apart = FarAway;
    }

    protected override async Task Come()
    {
        SoundLoader.PlaySfxFromKey(LS406_SoundKey.blowsuccess01);
        await Task.WhenAll(parts.Slide(1, ComeSeconds, Ease.OutQuad), Say(hi));
    }

    protected override void Enter(Node choice) => choice.PopUp(AnswerSeconds);

    protected override async Task Celebrate(Node choice)
    {
        HideOthers(choice, 1);
        // The final place is read now, because the whole is moved to the halves a few lines below.
        var (whole, stand) = (correctButtonSpine, correctButtonSpine.Node.Position);
        parts.Node.IsSwitchedOn = choice.IsSwitchedOn = false;
        bench.ExFadeActive(false, GrowSeconds);
        whole.Node.IsSwitchedOn = true;
        (whole.Node.Position, whole.Node.LocalScale) = (parts.Node.Position, parts.Node.LocalScale);
        // Nobody waits for this growing: it lasts as long as the move below, and waiting for that
        // covers both.
        whole.Node.ScaleTo(1, GrowSeconds);
        await whole.Node.MoveTo(stand, GrowSeconds).Finished(Visit);
        whole.StandUp();
        Sparkle(stand);
        SoundLoader.PlaySfxFromKey(LS406_SoundKey.mn509_06_success);
        whole.Figure.State.PlayOnce("correct");
        whole.Node.Pulse(length: 1, times: 2);
        await Say(smile);
        whole.Figure.State.PlayOnce("dance");
        await Pause(1.2f);
    }
}
