namespace Tovana.Modules.Pabbo;

/// <summary>Turns round and round.</summary>
public sealed class PabboRotation : Motion
{
    /// <summary>Degrees in a second.</summary>
    public float vAngle = 90;

    /// <summary>Whether chance decides which way it turns.</summary>
    public bool inverse_random;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (inverse_random && Game.Random.Chance(0.5f))
            vAngle = -vAngle;
    }

    protected override Pose At(float time) => Pose.None with { Turn = vAngle * time % 360 };
}
