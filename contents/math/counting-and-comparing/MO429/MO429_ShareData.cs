namespace Tovana.Contents.Math.MO429;

/// <summary>How fast all bees are, and what glitters when they bring honey.</summary>
public sealed class MO429_ShareData : ShareData
{
    /// <summary>Seconds until a bee has come.</summary>
    public float toStartDuration = 3;

    /// <summary>Seconds until a bee is on its hive.</summary>
    public float toGoalDuration = 1;

    /// <summary>For a bee that lands, and for a hive that is full.</summary>
    public ParticleSystem[] partices = [];
}
