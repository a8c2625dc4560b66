namespace Tovana.Modules.BugCatchers;

/// <summary>A kind of bug. The lecture has its sound in its table.</summary>
/// <param name="Sound">The key of how it sounds.</param>
/// <param name="Rise">How much taller it is when it lifts its wings.</param>
public sealed record BugKind(string Name, string Sound, bool CanFly = false, float Rise = 1)
{
    private static readonly Lazy<SkeletonData> s_snail = new(static () => Rigs.Animal(Pictures.Get("snail")));

    public static BugKind Ant { get; } = new("ant", "mn509_05_linestep_02");
    public static BugKind Butterfly { get; } = new("butterfly", "mo510_04_butterfly02_02", CanFly: true, Rise: 1.45f);
    public static BugKind Dragonfly { get; } = new("dragonfly", "mo510_02_dragonfly02_02", CanFly: true);
    public static BugKind Ladybug { get; } = new("ladybug", "mo510_03_ladybug_02");
    public static BugKind Snail { get; } = new("snail", "mo510_05_snail");

    public SkeletonData Figure => this == Snail ? s_snail.Value : Animals.Get(Name);
}
