namespace Tovana.Stock;

/// <content>What drives where nobody is.</content>
public static partial class OpenVehicles
{
    /// <summary>
    /// A robot on wheels, for other planets. It has no seat, but a "solar panel", an "antenna" and an arm with a "shovel", each in a slot of its
    /// own; <c>ride.Front.Skeleton.SetAttachment("shovel", "drill")</c> changes the tool, and "work" shows how it digs or drills.
    /// </summary>
    public static OpenVehicle Rover(bool isBig = false, Color? color = null)
    {
        var paint = color ?? (isBig ? Colors.Orange : Colors.Blue);
        return OpenVehicle.Of(0, paint, () => Rovers.Make(isBig, paint), 0, 0, static (_, _) => { }, name: isBig ? "big rover" : "rover");
    }

    /// <summary>One of the tools of a <see cref="Rover"/>, alone: "shovel" or "drill".</summary>
    public static Picture RoverTool(string look) => Rovers.Tools.First(tool => tool.Name == look).Sprite!.Picture!;
}
