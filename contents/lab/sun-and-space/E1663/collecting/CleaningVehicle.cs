namespace Tovana.Contents.Exp.E1663;

/// <summary>The space cleaner on its way over the lights.</summary>
public sealed class CleaningVehicle : RoutineVehicle
{
    private const int Order = 30;

    /// <summary>Of a cell, the length of the cleaner without its tool.</summary>
    private const float Share = 0.96f, Length = 440;

    private Cleaner _cleaner = null!;

    public static CleaningVehicle Add(Node stage, ChosenTool chosen, float cell)
    {
        var cleaner = Exp.Cleaner.Add(stage, default, () => chosen.Kind, cell * Share / Length, Order);
        return cleaner.Node.Add<CleaningVehicle>(own =>
            (own._cleaner, own.figure, own.engine, own.skid, own.movement) = (cleaner, cleaner.Figure, E1663_SoundKey.Engine, E1663_SoundKey.Fail, "idle"));
    }

    public Task Grab(SpaceTrash trash, CancellationToken token)
    {
        Stop();
        return _cleaner.Tool.Catch(trash.Look, token);
    }
}
