namespace Tovana.Common.Script.Global;

/// <summary>Says that a lecture has become visible.</summary>
public interface IContentStart : IContentData;
