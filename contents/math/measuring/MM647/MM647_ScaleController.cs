namespace Tovana.Contents.Math.MM647.Scripts;

/// <summary>Two places that weigh what lies there.</summary>
public abstract class MM647_ScaleController : Component
{
    public abstract DropPlace[] Scales { get; }

    public bool HasAllObject => Array.TrueForAll(Scales, static place => !place.IsFree);

    /// <summary>What shows a weight, and where that lies. Who can't read it touches it.</summary>
    public virtual IEnumerable<(Node Display, DropPlace Place)> Displays => [];

    /// <summary>Shows what has changed when something has come to a place.</summary>
    public abstract Task PutOn(DropPlace place, CancellationToken token);

    public static MM647_MeasurementObject? ThingOn(DropPlace place) => place.Pieces is [var piece] ? piece.Node.Get<MM647_MeasurementObject>() : null;

    public static int WeightOn(DropPlace place) => ThingOn(place)?.weight ?? 0;
}
