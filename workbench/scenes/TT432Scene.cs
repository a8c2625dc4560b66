using Tovana.Modules.Car;

namespace Tovana.SchoolDebug.Scenes;

/// <summary>Cars sound here as in lectures.</summary>
[SoundsOf(typeof(DrivingScene))]
public sealed class TT432Scene : ToolScene
{
    public override string Title => "Drives over hills";

    protected override void Build() => Open<CarExample>(Code);
}
