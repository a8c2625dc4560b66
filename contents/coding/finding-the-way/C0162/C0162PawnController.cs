namespace Tovana.Contents.Coding.C0162;

/// <summary>The small dinosaur. When it has arrived it is glad in one way after the other.</summary>
public sealed class C0162PawnController : MakePathBasePawnController
{
    private static readonly string[] s_successes = ["clear", "correct", "dance", "jump"];

    public override void Cheer()
    {
        SoundLoader.PlaySfxFromKey(C0162_SoundKey.PawnStageClear1St);
        figure!.State.Complete += _ => Celebrate();
        Celebrate();
    }

    private void Celebrate() => figure!.State.Set(0, s_successes.ExPick());
}
