namespace Tovana.Contents.Math.MS405.Scripts;

/// <summary>Somebody who comes from the right, and whose bubble shows what is wanted.</summary>
public sealed class MS405_Hero : Component
{
    private const float BubbleSeconds = 0.6f, OutOfSight = 1350;

    public SkeletonRenderer figure = null!;
    public Node bubble = null!;

    public MS405_Wish wish = null!;

    private Vector3 _place;

    public async Task Appear(CancellationToken visit)
    {
        await figure.Go(_place, Gait.Run, MS405_SoundKey.mn446_applebox_01, visit);
        figure.State.PlayOnce("greeting");
        SoundLoader.PlaySfxFromKey(MS405_SoundKey.mo618_up_4);
        await bubble.PopUp(BubbleSeconds).Finished(visit);
    }

    public void Enjoy()
    {
        SoundLoader.PlaySfxFromKey(MS405_SoundKey.mn442_12_pop);
        bubble.ScaleTo(0, BubbleSeconds);
        figure.State.Set(0, "clear", loop: true);
    }

    protected override void OnCreate()
    {
        bubble.LocalScale = default;
        _place = figure.Node.Position;
        figure.Node.Position = _place with { X = OutOfSight };
    }
}
