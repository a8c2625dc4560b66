namespace Tovana.Common.Script.Global;

/// <summary>What all requests for lists share.</summary>
public abstract class AbstractRequestData : AbstractAPIData, IAPIData
{
    public virtual string? version { get; set; }
    public virtual int kidId { get; set; }
}
