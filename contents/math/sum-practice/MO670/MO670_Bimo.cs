namespace Tovana.Contents.Math.MO670.Scripts;

/// <summary>Bimo, who comes up behind the table when he has something to tell.</summary>
public sealed class MO670_Bimo : Component
{
    private const float Depth = 500, Seconds = 1;

    private Vector3 _place;

    public SkeletonRenderer Figure { get; private set; } = null!;

    /// <summary>Adds him, out of sight.</summary>
    public static MO670_Bimo Add(Node parent, Vector2 feet, float size, int order)
    {
        var figure = parent.Figure(Cast.Bimo, feet, size, order);
        var bimo = figure.Node.Add<MO670_Bimo>();
        (bimo.Figure, bimo._place) = (figure, figure.Node.LocalPosition);
        figure.Node.LocalPosition -= new Vector3(0, Depth, 0);
        return bimo;
    }

    public Task Show() => Move(MO670_SoundKey.elevator01, _place);

    public Task Hide() => Move(MO670_SoundKey.elevator02, _place - new Vector3(0, Depth, 0));

    public async Task ShowWithSmile()
    {
        await Show();
        Figure.State.Set(0, "clear", loop: true);
    }

    private Task Move(string sound, Vector3 place)
    {
        SoundLoader.PlaySfxFromKey(sound);
        return Node.MoveLocalTo(place, Seconds).Finished(Lifetime.Token);
    }
}
