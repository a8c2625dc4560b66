namespace Tovana.Contents.Exp.E0863.Scripts;

/// <summary>While somebody dances, the child claps along: each tap on the stage is heard, and stars fly from the finger. Nothing waits for it.</summary>
public sealed class ClapAlong : Component
{
    private static readonly Vector2 s_area = new(1900, 760);

    private ParticleSystem _stars = null!;

    /// <param name="middle">Of what can be touched.</param>
    public static Node Add(Node stage, Vector2 middle, int order)
    {
        var node = new Node("clap along", stage, active: false) { LocalPosition = new(middle, 0) };
        node.Area(s_area);
        node.Add<ClapAlong>(own => own._stars = node.Effect(Particles.Twinkle, order: order));
        return node;
    }

    protected override void OnCreate() => Node.Add<ClickableObject>().OnClick += (pointer, _) =>
    {
        SoundLoader.PlaySfxFromKey(E0863_SoundKey.Clap);
        _stars.PlayOnce(pointer.WorldPosition);
    };
}
