namespace Tovana.Stock;

/// <summary>Something that goes, seen from its side: what of it is drawn, and where its wheels, windows and door are. The origin is the ground below its middle.</summary>
internal sealed record Vehicle(Color Paint, Vector2 Size, Action<Painter, Color> Draw)
{
    /// <summary>Friends fit in.</summary>
    internal const float Scale = 1.45f;

    public const float WorkSeconds = 2;

    public Wheel[] Wheels { get; init; } = [];

    /// <summary>What its wheels can look like, by their radius, the first one from the start. A scene changes them: <c>cart.Skeleton.SetAttachment("wheel1", "square")</c>.</summary>
    public Func<float, Attachment[]> WheelLooks { get; init; } = static radius => [VehicleParts.Wheel(radius)];

    /// <summary>Who sits in the vehicle looks out of these, in their order from the front.</summary>
    public Rect[] Windows { get; init; } = [];

    public float WindowRounding { get; init; } = 16;

    /// <summary>Null where one climbs over the wall.</summary>
    public Rect? Door { get; init; }
    public bool HasGlassDoor { get; init; } = true;

    /// <summary>Where a blue light shines. It has a slot of its own, "lamp", so that a scene can take it off.</summary>
    public Vector2? Lamp { get; init; }

    /// <summary>Where smoke or fire comes out.</summary>
    public Vector2? Exhaust { get; init; }

    /// <summary>What turns over its roof, each in a slot of its own: "rotor1".</summary>
    public Rotor[] Rotors { get; init; } = [];

    /// <summary>From the back to the front, each after what carries it.</summary>
    public Tool[] Tools { get; init; } = [];

    /// <summary>What it does with them in <see cref="WorkSeconds"/>.</summary>
    public Action<MovementBuilder>? Work { get; init; }

    public Going Going { get; init; }

    /// <summary>What else moves while it goes.</summary>
    public Action<MovementBuilder>? AlsoGoing { get; init; }

    /// <summary>Where it carries things.</summary>
    public Vector2 Load { get; init; }

    public SkeletonData Make(string name)
    {
        var figure = new SkeletonBuilder(name).Bone("root", size: Scale).Bone(Rigs.Body, "root").Bone("frame", Rigs.Body).Bone("hand", "frame", Load.X, Load.Y);
        figure.Slot(Rigs.Glow, Rigs.Body);
        if (Exhaust is { } exhaust)
            figure.Bone("exhaust", "frame", exhaust.X, exhaust.Y).Slot("exhaust", "exhaust");
        if (Lamp is { } lamp)
            figure.Bone("lamp", "frame", lamp.X, lamp.Y).Slot("lamp", "lamp", VehicleParts.Lamp());
        figure.Slot(Biped.Held, "hand").Slot("frame", "frame", VehicleParts.Frame(this, Paint));
        for (var i = 0; i < Windows.Length; i++)
        {
            var (bone, window) = ($"seat{i + 1}", Windows[i]);
            figure.Bone(bone, "frame", window.Center.X, window.Center.Y).Slot(bone, bone, new Seat(bone, Shape.Box(Rect.Around(Vector2.Zero, window.Size), WindowRounding)));
        }
        if (Door is { } door)
            figure.Bone("door", "frame", door.Right, door.Bottom).Slot("door", "door", VehicleParts.Door(door, this, Paint));
        for (var i = 0; i < Rotors.Length; i++)
            figure.Bone($"rotor{i + 1}", "frame", Rotors[i].X, Rotors[i].Y).Slot($"rotor{i + 1}", $"rotor{i + 1}", VehicleParts.Rotor(Rotors[i].Width));
        foreach (var tool in Tools)
        {
            figure.Bone(tool.Name, tool.On, tool.X, tool.Y).Slot(tool.Name, tool.Name, tool.IsAway ? [] : tool.Looks(Paint));
            if (tool.IsAway)
                foreach (var look in tool.Looks(Paint))
                    figure.Data.DefaultSkin.Set(tool.Name, look);
        }
        for (var i = 0; i < Wheels.Length; i++)
            figure.Bone($"wheel{i + 1}", Rigs.Body, Wheels[i].X, Wheels[i].Radius + Wheels[i].Lift).Slot($"wheel{i + 1}", $"wheel{i + 1}", WheelLooks(Wheels[i].Radius));
        if (Exhaust is not null)
            figure.Data.DefaultSkin.Set("exhaust", Going == Going.Rises ? VehicleParts.Flame() : VehicleParts.Smoke());
        VehicleMoves.AddTo(figure, this);
        PropMoves.AddTo(figure, Size.Y);
        if (Going == Going.Hovers)
            VehicleMoves.KeepUp(figure, this);
        var data = figure.Data;
        data.Bounds = new Rect(-Size.X / 2 * Scale, 0, Size.X * Scale, Size.Y * Scale);
        data.DefaultSkin.Set(Rigs.Glow, Rigs.Edge);
        UnknownNames.Help(data, color =>
        {
            var skin = new Skin($"{color}").Set("frame", VehicleParts.Frame(this, color));
            foreach (var tool in Tools)
                foreach (var look in tool.Looks(color))
                    skin.Set(tool.Name, look);
            return Door is { } door ? skin.Set("door", VehicleParts.Door(door, this, color)) : skin;
        });
        return data;
    }
}
