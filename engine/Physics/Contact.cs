namespace Tovana.Engine;

/// <summary>Two colliders that touch, the older one first.</summary>
internal readonly record struct Contact(Collider A, Collider B)
{
    /// <summary>Whether these two report a contact at all: a trigger, and a body that does not hold both.</summary>
    public bool Counts => (A.IsTrigger || B.IsTrigger) && A.Body != B.Body;

    public static Contact Of(Collider a, Collider b) => a.Number < b.Number ? new(a, b) : new(b, a);

    public static int Compare(Contact a, Contact b) =>
        a.A != b.A ? a.A.Number.CompareTo(b.A.Number) : a.B.Number.CompareTo(b.B.Number);

    public bool Holds(Collider collider) => A == collider || B == collider;
}
