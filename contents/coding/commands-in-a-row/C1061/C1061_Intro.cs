/*
 * Plays a short show: the barber greets, his painting fills with hearts, flies to his face and
 * becomes the pattern of his beard. OnCreate hides painting and hearts, and Run brings them out
 * step by step, with Paint running beside the voice. The scene has to supply the figure, nodes,
 * beard and sparks beforehand.
 */
namespace Tovana.Contents.Coding.C1061;

/// <summary>The barber shows what happens to a painting in his salon.</summary>
public sealed class C1061_Intro : StageBase
{
    private const float LookSeconds = 1, FlightSeconds = 0.9f, HeartSeconds = 0.2f;

    public SkeletonRenderer dwarf = null!;

    /// <summary>The painting that goes on his beard, and the beard with it.</summary>
    public Node painting = null!;
    public Attachment paintedBeard = null!;

    /// <summary>What he paints, one after the other.</summary>
    public IReadOnlyList<Node> hearts = [];

    public ParticleSystem sparks = null!;

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        dwarf.State.Set(0, "greeting", loop: true);
        await Say(C1061_SoundKey.kr_c_male_13_1);
        dwarf.State.Set(0, "idle", loop: true);
        painting.PopUp();
        // The flight waits until both the sentence and the last heart are done. Sixteen hearts at
        // 0.2 seconds take about 3.2 seconds.
        await Task.WhenAll(Say(C1061_SoundKey.NarMyPainting), Paint());
        SoundLoader.PlaySfxFromKey(C1061_SoundKey.c0262_03_whoosh01);
        // Not awaited, so it shrinks during the jump; both last FlightSeconds and end together.
        painting.ScaleTo(0.3f, FlightSeconds);
        await painting.JumpTo(dwarf.Node.Position + new Vector3(0, 200, 0), 160, FlightSeconds).Finished(Visit);
        painting.IsSwitchedOn = false;
        dwarf.Wear(paintedBeard);
        sparks.PlayOnce(dwarf.Node.Position + new Vector3(0, 200, 0));
        SoundLoader.PlaySfxFromKey(C1061_SoundKey.c0761_cloth5_5);
        dwarf.State.Set(0, "cheer", loop: true);
        await Say(C1061_SoundKey.NarMyBeard);
        await Pause(LookSeconds);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var part in hearts.Prepend(painting))
            part.IsSwitchedOn = false;
    }

    private async Task Paint()
    {
        dwarf.State.Set(0, "talk", loop: true);
        foreach (var (i, heart) in hearts.Index())
        {
            // The pen sounds once for each row of four, at hearts 0, 4, 8 and 12.
            if (i % 4 == 0)
                SoundLoader.PlaySfxFromKey(C1061_SoundKey.Pen);
            heart.PopUp();
            await Pause(HeartSeconds);
        }
        dwarf.State.Set(0, "idle", loop: true);
    }
}
