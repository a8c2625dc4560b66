namespace Tovana.Contents.Coding.C1063;

/// <summary>The robot smith and its anvil, on a platform that goes up and down.</summary>
public sealed class C1063_Robot : Component
{
    /// <summary>How far to the right of the platform's middle the anvil stands.</summary>
    public const float AnvilX = 85;

    private const float Height = 230, X = -80, FirstBlow = 0.4f, NextBlow = 0.5f, RestSeconds = 0.4f, GrindSeconds = 1.3f, Speed = 173;
    private const int Order = 30;

    private SkeletonRenderer _figure = null!;
    private ParticleSystem _sparks = null!;

    /// <summary>Where what it works on stands.</summary>
    public Vector3 Anvil => Node.Position + (new Vector3(AnvilX, SmithPictures.AnvilHeight, 0) * Node.Scale.Y);

    /// <param name="at">The middle of the platform's upper edge.</param>
    public static C1063_Robot Add(Node parent, Vector2 at, float size = 1)
    {
        var node = new Node("robot smith", parent) { LocalPosition = new(at, 0), LocalScale = new(size) };
        node.Picture(SmithPictures.Platform, new(0, -SmithPictures.Platform.Size.Y / 2), order: Order - 2);
        node.Picture(SmithPictures.Anvil, new(AnvilX, SmithPictures.AnvilHeight / 2), order: Order - 1);
        return node.Add<C1063_Robot>(own =>
        {
            own._figure = node.Figure(Guests.Get("robot"), new(X, 0), height: Height, order: Order);
            own._sparks = node.Effect(Particles.Burst.Also[0] with { Colors = [Colors.Yellow, Colors.Orange] });
        });
    }

    /// <summary>Three blows.</summary>
    public async Task Forge(C1063_Weapon weapon, CancellationToken token)
    {
        _figure.Hold(Pictures.Get("hammer"), 130);
        _figure.State.Set(0, "hammer", loop: true);
        for (var blow = 0; blow < 3; blow++)
        {
            await Wait.Seconds(blow == 0 ? FirstBlow : NextBlow, token);
            SoundLoader.PlaySfxFromKey(C1063_SoundKey.c0662_ironhammer_1);
            _sparks.PlayOnce(Anvil);
            weapon.Hammering();
        }
        await Finish(token);
    }

    public async Task Grind(C1063_Weapon weapon, CancellationToken token)
    {
        _figure.Hold(SmithPictures.Grinder, 100);
        _figure.State.Set(0, "brush", loop: true);
        SoundLoader.PlaySfxFromKey(C1063_SoundKey.c1063_smith2);
        for (var i = 0; i < 3; i++)
        {
            _sparks.PlayOnce(Anvil + new Vector3(0, 60, 0));
            await Wait.Seconds(GrindSeconds / 3, token);
            // One sees at once that a hammer doesn't like it.
            if (i == (weapon.Type == WeaponType.Hammer ? 0 : 2))
                weapon.Grinding();
        }
        await Finish(token);
    }

    /// <summary>The platform goes to another height.</summary>
    public async Task MoveTo(float y, CancellationToken token)
    {
        if (MathF.Abs(Node.Position.Y - y) > 1)
            await Node.MoveTo(Node.Position with { Y = y }, MathF.Abs(Node.Position.Y - y) / Speed).Ease(Ease.InOutQuad).Finished(token).Heard(C1063_SoundKey.c1063_machine);
    }

    public void PlayWrong() => _figure.State.PlayOnce("wrong");

    public void Cheer() => _figure.State.Set(0, "clear", loop: true);

    private async Task Finish(CancellationToken token)
    {
        await Wait.Seconds(RestSeconds, token);
        _figure.Hold(null);
        _figure.State.Set(0, "idle", loop: true);
    }
}
