namespace Tovana.Contents.Coding.C0862;

/// <summary>A dog that jumps through a hoop, which is there only for the trick.</summary>
public sealed class C0862Stage4HoopSch : VisualTargetObject
{
    private const float HoopSeconds = 1.6f, HoopHeight = 190, HoopY = 100;

    public override float React()
    {
        var hoop = new Node("hoop", Node.Parent) { LocalPosition = Node.LocalPosition + new Vector3(0, HoopY, 0) };
        hoop.Picture(Things.Hoop(depth: Depth.Back), default, HoopHeight, Figure.SortingOrder - 1);
        hoop.Picture(Things.Hoop(depth: Depth.Front), default, HoopHeight, Figure.SortingOrder + 1);
        hoop.PopUp();
        SoundLoader.PlaySfxFromKey(C0862_SoundKey.Hoop);
        Leave(hoop).Forget();
        return base.React();
    }

    private async Task Leave(Node hoop)
    {
        await Wait.Seconds(HoopSeconds, Lifetime.Token);
        hoop.Destroy();
    }
}
