namespace Tovana.Contents.Math.MS414;

/// <summary>The child completes half a picture.</summary>
public sealed class MS414_FillStage : MS414_Stage
{
    /// <summary>Where each piece belongs, in their order.</summary>
    public DropPlace[] slots = [];

    protected override Task Run()
    {
        foreach (var (i, slot) in slots.Index())
            (slot.Takes, slot.Wants) = (piece => piece == pieces[i], piece => piece == pieces[i] && !LiesOnMirror(piece));
        return base.Run();
    }

    protected override void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Praise(drop.Place!.Node, MS414_SoundKey.ld409_02_success_01);
            if (Array.TrueForAll(slots, static slot => !slot.IsFree))
                Uncover().Forget();
            else
                Spread();
        }
        else
            Refuse(drop, MS414_SoundKey.WrongPlace);
    }
}
