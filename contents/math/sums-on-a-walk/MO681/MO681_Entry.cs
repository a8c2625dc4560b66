using Tovana.Modules.Common.Plavo;

namespace Tovana.Contents.Math.MO681;

/// <summary>The entry of a lecture that is watched.</summary>
public sealed class MO681_Entry : PlavoVideoEntry;
