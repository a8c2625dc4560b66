namespace Tovana.Modules.Pabbo;

/// <summary>Grows or shrinks to a size, and a little beyond on the way. With a width of -1 it turns over like a card.</summary>
public sealed class PabboScaleChange : Way
{
    public Vector2 vScale = Vector2.One;

    /// <summary>How far beyond, at the middle of the way.</summary>
    public float fPower = 0.25f;

    protected override Tween Make()
    {
        var (from, to) = (Vector3.One, new Vector3(vScale, 1));
        return Tween.Between(0, 1, fTime, Show).On(Node).Ease(Ease.Linear).OnBegin(() => from = Node.LocalScale);

        void Show(float share)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * share);
            var beyond = share < 1 ? fPower * sine : 0;
            Node.LocalScale = Vector3.Lerp(from, to, (1 - cosine) / 2) + new Vector3(beyond, beyond, 0);
        }
    }
}
