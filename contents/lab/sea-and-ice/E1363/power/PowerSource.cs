namespace Tovana.Contents.Exp.E1363;

/// <summary>What the child can choose from.</summary>
/// <param name="Plant">What makes the power.</param>
/// <param name="Ground">How high it stands: a wave machine in the water behind the ice.</param>
/// <param name="Task">What has to be joined.</param>
/// <param name="Power">What is said when it is in its place.</param>
/// <param name="Works">The effect that is heard then.</param>
/// <param name="Warming">How many seconds the house takes to get hot.</param>
/// <param name="Joy">So many seconds after that all are glad.</param>
/// <param name="IsToldBeforeSwitch">Whether <paramref name="Power"/> is only said as long as the switch is missing.</param>
public sealed record PowerSource(SkeletonData Plant, float Ground, string Task, string Power, string Works, float Warming, float Joy, bool IsToldBeforeSwitch)
{
    public static PowerSource Wind { get; } = new(PowerPlants.Wind, -275, E1363_SoundKey.kr_E1363_ppi_01, E1363_SoundKey.kr_E1363_ppi_02, E1363_SoundKey.Blow, 9, 1, false);
    public static PowerSource Waves { get; } = new(PowerPlants.Waves, -215, E1363_SoundKey.kr_E1363_ppi_10, E1363_SoundKey.kr_E1363_ppi_11, E1363_SoundKey.Surf, 12, 6, true);

    public static IReadOnlyList<PowerSource> All { get; } = [Wind, Waves];
}
