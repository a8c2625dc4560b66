namespace Tovana.Common.Script.Global;

/// <summary>What all records for the server share.</summary>
public abstract class AbstractAPIData
{
    // By the run-time class: a derived record is sent whole.
    public virtual string ToJsonString() => Json.Write<object>(this);
}
