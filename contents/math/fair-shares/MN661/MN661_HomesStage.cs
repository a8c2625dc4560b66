namespace Tovana.Contents.Math.MN661;

/// <summary>Homes in which the light goes on when all have come.</summary>
public sealed class MN661_HomesStage : DealGroupsStage
{
    public Picture lit = null!;

    protected override Task Close()
    {
        foreach (var home in hosts)
        {
            var look = home.Get<SpriteRenderer>()!;
            look.Sprite = new Sprite(lit) { PixelsPerUnit = look.Sprite!.PixelsPerUnit };
        }
        return base.Close();
    }
}
