namespace Tovana.Contents.Math.MM406;

/// <summary>Zoder, who rides by on a kick scooter.</summary>
public sealed class MM406_Zoder : MM406_DragActor
{
    private const float Speed = 300;

    private Node? _wheels;

    protected override int Way => -1;

    protected override void OnCreate()
    {
        base.OnCreate();
        Figure.Skeleton.ScaleX = -1;
        Figure.Wear(Things.Helmet());
        Node.Picture(Pictures.Get("kick scooter"), new(-20, 62), 150, order: Figure.SortingOrder + 1);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Hush();
    }

    protected override void Go()
    {
        Hush();
        Figure.State.Set(0, "sit", loop: true);
        _wheels = SoundLoader.PlaySfxLoopFromKey(MM406_SoundKey.mm406_03_skateboardloop);
    }

    protected override void Move() => Node.LocalPosition -= new Vector3(Speed * Game.Clock.Step, 0, 0);

    protected override void Lift()
    {
        Hush();
        SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_04_boardup);
        Figure.State.Set(0, "surprise", loop: true);
    }

    protected override void Land() => SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_04_boarddown);

    private void Hush()
    {
        _wheels?.Destroy();
        _wheels = null;
    }
}
