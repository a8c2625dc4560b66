namespace Tovana.Engine;

/// <summary>The phases of a frame, in their order.</summary>
public enum Phase
{
    /// <summary>Between two frames.</summary>
    Idle,
    /// <summary>Clocks step, window events become input, posted work runs.</summary>
    Begin,
    /// <summary>Layout, then the start hooks of components enabled since.</summary>
    Start,
    /// <summary>Once for each full fixed step: fixed hooks, physics, contacts, fixed-step waits.</summary>
    Fixed,
    /// <summary>Pointer, key and tilt events in the order of their arrival.</summary>
    Events,
    /// <summary>Skeletons, clips and timelines advance.</summary>
    Animate,
    /// <summary>Update hooks by order number, then by creation.</summary>
    Update,
    /// <summary>Tweens in the order of their creation.</summary>
    Tweens,
    /// <summary>Timers, streams, routines and tasks that wait for a frame or a time.</summary>
    Waits,
    /// <summary>Start hooks once more, then late hooks.</summary>
    Late,
    /// <summary>Everything marked for destruction goes.</summary>
    Clean,
    /// <summary>Whatever changed since takes its place: zero-length tweens, poses, layout, particles, meshes.</summary>
    Arrange,
    /// <summary>Cameras by depth, then overlay canvases.</summary>
    Draw,
    /// <summary>End-of-frame waits and captures; the picture goes to the window.</summary>
    End,
}
