namespace Tovana.Contents.Coding.C1065;

/// <summary>A digger with the dwarf in it. On its arm it has the shovel or the hammer.</summary>
public sealed class Digger : RoutineVehicle
{
    private const string Tool = "bucket";

    private Attachment _shovel = null!;

    /// <summary>The shovel, as it is on the digger.</summary>
    public static Picture Shovel => new Skeleton(Vehicles.Get("excavator")).FindSlot(Tool)!.Attachment!.Sprite!.Picture!;

    public static Digger Add(Node parent, Vector2 at, float height, bool hasDriver = true)
    {
        var machine = parent.Figure(Vehicles.Get("excavator"), at, height: height, order: 20);
        if (hasDriver)
            machine.Seat(Guests.Get("dwarf"));
        return machine.Node.Add<Digger>(own =>
        {
            (own.figure, own.engine, own.skid) = (machine, C1065_SoundKey.Engine, C1065_SoundKey.Brakes);
            own._shovel = machine.Skeleton.FindSlot(Tool)!.Attachment!;
        });
    }

    /// <summary>Works with a tool, whether it is the right one or not.</summary>
    public void Work(C1065CommandType tool)
    {
        figure.Skeleton.FindSlot(Tool)!.Attachment = tool == C1065CommandType.Hammer ? DigPictures.HammerOnArm : _shovel;
        figure.State.PlayOnce("work");
    }
}
