namespace Tovana.Common.Script.Global;

/// <summary>The record of a lecture's start; only its progress record's start is filled.</summary>
public sealed class ContentStartData : AbstractContentData, IContentStart;
