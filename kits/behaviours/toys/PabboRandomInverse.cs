namespace Tovana.Modules.Pabbo;

/// <summary>Chance decides how a picture is turned, so that five bushes aren't five times the same.</summary>
public sealed class PabboRandomInverse : Component
{
    public bool FlipHorizon = true;
    public bool FlipVertical;

    protected override void OnStart()
    {
        var picture = Node.Get<SpriteRenderer>()!;
        picture.FlipX ^= FlipHorizon && Game.Random.Chance(0.5f);
        picture.FlipY ^= FlipVertical && Game.Random.Chance(0.5f);
    }
}
